/*
 * Serves the signed-in person's own data: profile and flags, address, name and picture, password,
 * devices, and the end of the account. The handlers take the account from `c.var.account` and
 * change that object in place, so later requests see the result without a separate save. The whole
 * list in `state.accounts` matters only when an account is deleted or a device changes hands. Each
 * handler does its checks before its changes, so a refused request leaves the account as it was.
 */
import { keepFile } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { ok, refuse } from '../reply.ts';
import { areaOf } from '../seed/accounts.ts';
import { AREAS } from '../seed/master.ts';
import { isWeak, WEAK } from './registration.ts';

/** The signed-in person: profile, password, phones. */
export function account(api: Api, market: Marketplace) {
  profile(api);
  person(api, market);
}

function profile(api: Api) {
  api.get('/seller/profile', (c) => {
    // The user's fields are spread last below, so one with the same name as a bank field would
    // win.
    const { user, bank } = c.var.account;
    return ok(c, {
      seller_bank_account: bank ?? null,
      seller_bank_is_valid: bank?.is_valid ?? false,
      seller_bank_verified: true,
      ...user,
    });
  });

  api.put('/seller/profile/flagging', async (c) => {
    const { flagging } = await input(c, { flagging: 'text' });
    const { seller } = c.var.account.user;
    // The set keeps a flag that is sent twice from being listed twice.
    if (seller) seller.flagging = [...new Set([...seller.flagging, flagging])];
    return ok(c);
  });

  /** The address alone changes at once, without the admins. */
  api.put('/seller/profile/update-address', async (c) => {
    // Province and city are split off so that the sent texts aren't copied to the seller: the area
    // found by the district decides.
    const {
      district,
      province: _province,
      city: _city,
      ...sent
    } = await input(c, {
      address: 'text',
      province: 'text',
      city: 'text',
      district: 'text',
      zipcode: 'text',
      latitude: 'number?',
      longitude: 'number?',
    });
    const { seller, profile } = c.var.account.user;
    const area = AREAS.find(({ _id }) => _id === district);
    if (!seller || !area) return refuse(c, 'district tidak sesuai');
    // Coordinates that weren't sent fall back to the stored ones, so a new address text alone
    // doesn't erase the position.
    const { latitude = seller.latitude, longitude = seller.longitude } = sent;
    Object.assign(seller, sent, areaOf(area), { latitude, longitude });
    Object.assign(profile, areaOf(area));
    return ok(c);
  });

  api.put('/seller/update-flagging-seller-info', (c) => {
    const { seller } = c.var.account.user;
    if (seller) seller.flagging_seller_info = true;
    return ok(c);
  });
}

function person(api: Api, market: Marketplace) {
  const { state } = market;

  api.get('/seller/account', (c) => {
    const { user, avatar, password } = c.var.account;
    const { name, phone_number } = user.profile;
    // An empty password stands for an account that has none.
    return ok(c, { avatar, name, email: user.email, phone_number, has_password: password !== '' });
  });

  api.patch('/seller/account', async (c) => {
    const sent = await input(c, { name: 'text', phone_number: 'text', avatar: 'file?' });
    const { account } = c.var;
    Object.assign(account.user.profile, { name: sent.name, phone_number: sent.phone_number });
    // Without a new file the old picture stays, while name and phone number are replaced on each
    // call.
    if (sent.avatar) account.avatar = await keepFile(market, sent.avatar);
    return ok(c, null, 'Profil berhasil diperbarui');
  });

  api.put('/seller/account/reset_password', async (c) => {
    const sent = await input(c, {
      old_password: 'text',
      new_password: 'text',
      password_confirmation: 'text',
    });
    // With a stored password, the old one must match it. Where it is empty, the comparison is with
    // the new password, so sending the same text as old and new passes.
    const { account } = c.var;
    // An account without a password sends the new one in both places.
    if (sent.old_password !== (account.password || sent.new_password)) {
      return refuse(c, 'Kata sandi lama salah');
    }
    if (sent.new_password !== sent.password_confirmation) {
      return refuse(c, 'Kata sandi dan konfirmasi kata sandi harus sama');
    }
    if (isWeak(sent.new_password)) return refuse(c, WEAK);
    account.password = sent.new_password;
    return ok(c, null, 'Kata sandi berhasil diubah');
  });

  api.put('/seller/delete-account', async (c) => {
    const { password } = await input(c, { password: 'text' });
    if (password !== c.var.account.password) return refuse(c, 'Kata sandi salah');
    // Compares by identity, so exactly this account object leaves the list.
    state.accounts = state.accounts.filter((other) => other !== c.var.account);
    return ok(c, null, 'Akun berhasil dihapus');
  });

  api.post('/global/device', async (c) => {
    const { device } = await input(c, { device: 'text', old_device: 'text?' });
    // It belongs to whoever registered it last.
    for (const account of state.accounts) {
      account.devices = account.devices.filter((other) => other !== device);
    }
    // The loop has also cleared the caller's own list, so registering the same device twice leaves
    // one entry.
    c.var.account.devices.push(device);
    return ok(c);
  });

  api.delete('/global/device', async (c) => {
    const { device } = await input(c, { device: 'text' });
    c.var.account.devices = c.var.account.devices.filter((other) => other !== device);
    return ok(c);
  });
}
