import { LoginForm } from '@/components';

export type Params = undefined;

export default function NewLogin() {
  return <LoginForm />;
}
