import { expect, test } from './app.ts';

test('a first start shows the public screens', async ({ app }) => {
  await expect(app.getByText('splash')).toBeVisible();
});
