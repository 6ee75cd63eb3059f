/*
 * Shows the shared login form as a screen, passing it nothing.
 */
import { LoginForm } from '@/components';

export default function NewLogin() {
  return <LoginForm />;
}
