import type { Page } from '@playwright/test';

/** A method, a programme, a saved card, or any other choice of one. */
export const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();

/** The check box of the wallet, the points or the card. */
export const row = (page: Page, name: string) => page.getByRole('checkbox', { name });
