import { createState } from '../support/state';

export const searchParams = createState(() => ({
  q: '',
}));
