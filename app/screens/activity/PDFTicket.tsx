import { placeholder } from '@/screens/placeholder';

export type Params = { reservID: number; token: string | null; tenantID: number | null };

export default placeholder('PDFTicket');
