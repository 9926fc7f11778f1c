/*
 * Runs the pricing form's hook without a screen: a test calls its functions and reads the prices,
 * switches and messages that come out. The tests follow how a term takes over the direct price,
 * gets its own and gives it up again, and what a saved product brings along. The fee flag comes
 * from the remote configuration of the test marketplace.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ProductDetail, TempoPrice } from '../../../services/types/product';
import { openMarketplace } from '../../../testing/marketplace';
import { settle } from '../../../testing/time';
import { useDynamicPricingForm } from './useDynamicPricingForm';

async function open(product?: ProductDetail, isNewFee = false) {
  // Set before the hook first renders; the settling below then lets the flag arrive.
  openMarketplace().control.setRemoteConfig({ is_use_estimated_value: String(isNewFee) });
  const { result } = await renderHook(() => useDynamicPricingForm(product));
  await settle();
  // Each change renders a new result, so it is looked up on every call. A result kept in a
  // variable would go stale.
  const now = () => result.current;
  type Calls = ReturnType<typeof now>['func'];
  return {
    now,
    run: (calls: (func: Calls) => void) => act(async () => calls(now().func)),
    prices: () => now().dataAllVariantTempo.map((entry) => entry.price_before_ppn),
    blocked: () => now().disableButtonDynamicPricing,
  };
}

test('terms follow the direct price until they have one of their own', async () => {
  const { now, run, prices, blocked } = await open();
  // The direct price begins at 0, which blocks the form, while the hint about terms waits for a
  // direct price above 0.
  expect([blocked(), now().showAlertTempo]).toEqual([true, false]);

  await run((func) => func.onChangeFormEstimated(400, 'unit_price_normal'));
  expect(prices()).toEqual(Array(8).fill(400));
  // An untouched term has an income too, worked out from the price it follows.
  expect(now().form.estimated_income_tempo180.value).toBe(397);
  expect([blocked(), now().showAlertTempo]).toEqual([false, true]);

  await run((func) => func.handleToggle('unit_price_tempo30'));
  // Index 2 is the term of 30 days, after the direct price and 14 days. Switched on, it starts at
  // 0 and blocks the form until it has a price.
  expect([prices()[2], blocked(), now().showAlertTempo]).toEqual([0, true, false]);
  await run((func) => func.onChangeFormEstimated(900, 'unit_price_tempo30'));
  await run((func) => func.onChangeFormEstimated(500, 'unit_price_normal'));
  expect(prices()).toEqual([500, 500, 900, 500, 500, 500, 500, 500]);
  expect(now().dataAllVariantTempo[2]).toEqual({
    tier: '30',
    price_before_ppn: 900,
    is_active: true,
    is_custom_price: true,
  });

  // Switching off also drops the 900, so the term is back at the direct price of 500.
  await run((func) => func.handleToggle('unit_price_tempo30'));
  expect([prices()[2], blocked()]).toEqual([500, false]);
});

test('a cleared price says so, blocks, and leaves no odd text in the terms', async () => {
  const { now, run, blocked } = await open();
  await run((func) => func.onChangeFormEstimated(400, 'unit_price_normal'));
  await run((func) => func.onChangeFormEstimated(undefined, 'unit_price_normal'));
  expect(now().form.unit_price_normal.message).toBe('Harga satuan tidak boleh "0"');
  // The cleared price is undefined, and a term that follows it must show an empty text rather than
  // the word. The message stays with the direct price.
  expect(now().form.unit_price_tempo14).toMatchObject({ value: '', message: '' });
  expect(blocked()).toBe(true);
});

const saved = (...tempo_prices: TempoPrice[]) => ({
  price_before_ppn: 1000,
  variants: [{ tempo_prices }],
});

test('a saved product brings its prices and switches', async () => {
  const terms = [14, 30, 60].map((days, index) => ({
    tier: String(days),
    price_before_ppn: 1000 + days,
    is_active: index > 0,
  }));
  const { now, run, prices } = await open(saved(...terms));
  // The 1014 saved for 14 days is switched off while others are on, so that term follows the
  // direct 1000.
  expect(prices()).toEqual([1000, 1000, 1030, 1060, 1000, 1000, 1000, 1000]);
  expect(now().toggles).toMatchObject({ unit_price_tempo14: false, unit_price_tempo30: true });

  await run((func) => func.onResetFormTempo());
  // A reset clears the direct price as well; it doesn't bring the saved ones back.
  expect(prices()).toEqual(Array(8).fill(0));
});

test('saved prices of which none is switched on stay until one is', async () => {
  const { run, prices } = await open(
    saved({ tier: '14', price_before_ppn: 1100, is_active: false }),
  );
  // With no switch on, the saved 1100 is kept as it came. The first switch ends that, and the 14
  // days then follow the direct 1000.
  expect(prices().slice(0, 2)).toEqual([1000, 1100]);
  await run((func) => func.handleToggle('unit_price_tempo60'));
  expect(prices().slice(0, 2)).toEqual([1000, 1000]);
});

test('the new fee takes more of the income', async () => {
  const { now, run } = await open(undefined, true);
  // The flag is on here: 14 of 999 are taken, where 3 of 400 are without it.
  await run((func) => func.onChangeFormEstimated(999, 'unit_price_normal'));
  expect(now().form.estimated_income_normal.value).toBe(985);
});
