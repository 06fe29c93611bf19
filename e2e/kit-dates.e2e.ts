import { galleryFlow } from './gallery';

galleryFlow('a date is picked from a calendar, or from lists when only its month is known', async (page) => {
  await page.goto('/dates');
  const press = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).first().click();

  await page.locator('input[type=date]').first().fill('2024-02-29');
  await page.getByText('2024-02-29, day').waitFor();
  await page.getByRole('radio', { name: 'Month' }).first().click();

  await press('Month');
  await page.getByRole('dialog', { name: 'Month' }).getByRole('button', { name: 'Nov' }).click();
  await page.getByText('2024-11-01, month').waitFor();
  await press('Year');
  await page.getByRole('dialog', { name: 'Year' }).getByRole('button', { name: '2019' }).click();
  await page.getByText('2019-11-01, month').waitFor();
});
