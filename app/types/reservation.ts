export type ReservationPartner = 'tavo' | 'rayna' | 'booking_platform' | 'reserve_out';

/** One admission of a paid reservation. */
export type Ticket = {
  id: number;
  /** The address of the picture of its QR code. */
  barcode?: string | null;
  used?: boolean | null;
  /** Whether a used ticket shows the stamp. */
  show_redeem?: boolean | null;
  /** Whether the venue can redeem it in the app, with its PIN. */
  redeem_via_code?: boolean | null;
  name?: string | null;
  reference?: string | null;
  activity_code?: string | null;
  kind?: string | null;
  slot?: string | null;
};

export type ReservedActivity = {
  id: number;
  name?: string | null;
  location_name?: string | null;
  branch?: string | null;
  /** The address of its picture. */
  attachment?: string | null;
};

/** A booking as the server lists it: tickets, or a table at a restaurant. */
export type Reservation = {
  id: number;
  partner?: ReservationPartner | (string & {}) | null;
  /** Only a "confirmed" one has tickets. */
  status?: string | null;
  /** "YYYY-MM-DD"; null for tickets that hold on any day. */
  reservation_date?: string | null;
  time?: string | null;
  created_at?: string | null;
  price?: number | string | null;
  persons?: number | null;
  can_cancel?: boolean | null;
  activity?: ReservedActivity | null;
  tickets?: Ticket[] | null;
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  comment?: string | null;
  /** The restaurant partner's references. */
  code?: string | null;
  visit_id?: string | number | null;
  rayna_details?: { booking_master_id?: string | number | null }[] | null;
};

export type ReservationsReply = {
  upcoming_reservations?: Reservation[] | null;
  past_reservations?: Reservation[] | null;
};

/** A table that the restaurant partner has confirmed; an `id` above 0 changes a kept one. */
export type TableReservation = Omit<Reservation, 'id' | 'activity' | 'tickets'> & {
  id?: number | null;
  activity_id: number;
};
