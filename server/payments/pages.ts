/*
 * Builds the two sample payment pages as HTML in English or Arabic: one asks for a decision, the
 * other tells the outcome. Both hand a heading and their content to one shared frame, which adds
 * the style rules. Nothing here changes a payment; the decision comes back as a form post.
 */
import { html } from 'hono/html';

import type { Locale } from '../support/http';
import { bare } from '../support/page';
import type { Payment } from './state';

const texts = {
  card: { en: 'Confirm your card payment', ar: 'تأكيد الدفع بالبطاقة' },
  instalments: { en: 'Pay in instalments', ar: 'الدفع بالتقسيط' },
  note: { en: 'A sample payment page: no money moves.', ar: 'صفحة دفع تجريبية: لا تُخصم أي أموال.' },
  approve: { en: 'Approve', ar: 'موافقة' },
  decline: { en: 'Decline', ar: 'رفض' },
  paid: { en: 'Your payment went through', ar: 'تمت عملية الدفع' },
  declined: { en: 'Your payment was declined', ar: 'رُفضت عملية الدفع' },
  back: { en: 'You can close this page.', ar: 'يمكنك إغلاق هذه الصفحة.' },
};

/**
 * The last rule finds its button by the value that the payment form gives it, so the two must
 * change together.
 */
const LOOK = `
  body { margin: 0; padding: 32px 20px; background: #f3f6f8; color: #22303c; font: 16px system-ui, sans-serif }
  main { max-width: 360px; margin: auto; padding: 28px 22px; border-radius: 16px; background: #fff; text-align: center }
  h1 { margin: 0 0 16px; font-size: 20px }
  p { color: #5b6873 }
  strong { font-size: 32px }
  button { width: 100%; margin-top: 12px; padding: 14px; border: 0; border-radius: 10px; font: inherit; font-weight: 600 }
  button[value='approve'] { background: #1f7f7b; color: #fff }`;

const page = (locale: Locale, title: string, content: unknown) =>
  bare(
    locale,
    title,
    LOOK,
    html`<main>
      <h1>${title}</h1>
      ${content}
    </main>`,
  );

/**
 * Shows only the rest, not what points or the wallet cover: with 30 from the wallet and 70 left,
 * it reads 70.00. The form has no action, so the browser posts `decision` to the page's own
 * address.
 */
export const paymentPage = ({ rest, currency }: Payment, locale: Locale) =>
  page(
    locale,
    texts[rest.source === 'instalments' ? 'instalments' : 'card'][locale],
    html`<strong dir="ltr">${rest.amount.toFixed(2)} ${currency}</strong>
      <p>${texts.note[locale]}</p>
      <form method="post">
        <button name="decision" value="approve">${texts.approve[locale]}</button>
        <button name="decision" value="decline">${texts.decline[locale]}</button>
      </form>`,
  );

export const returnPage = (paid: boolean, locale: Locale) =>
  page(locale, texts[paid ? 'paid' : 'declined'][locale], html`<p>${texts.back[locale]}</p>`);
