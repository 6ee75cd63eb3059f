import { isSignUpPhone } from '../account/forms';
import { isEmail } from '../text/email';

export type Contact = { phone: string; email: string };

/** Which of the contact details the server can't use. */
export type Doubts = Record<keyof Contact, boolean>;

/** The key of the first complaint. A field that isn't asked for can't be mended, so it isn't judged. */
export function correctionProblem({ phone, email }: Contact, doubts: Doubts) {
  if (doubts.email && !isEmail(email)) return 'dataCorrection.mailValidationError';
  if (doubts.phone && !isSignUpPhone(phone)) return 'dataCorrection.phoneValidationError';
  return null;
}
