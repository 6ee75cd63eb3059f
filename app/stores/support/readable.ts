import { isRecord } from '@/rules/records';
import { isUnreadable } from '@/services/api';
import type { Reply } from '@/types/failure';

/** The record that a versioned call answers. Those calls resolve on any text; here an error page is a failure. */
export async function readable<Data>(request: Promise<Reply<Data>>): Promise<Data> {
  const { data } = await request;
  const isData: boolean = isRecord(data) && !isUnreadable(data);
  if (!isData) throw new Error('The reply is unreadable');
  return data;
}
