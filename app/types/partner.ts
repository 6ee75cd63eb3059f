/*
 * Describes what passes between the app and its booking partners: prices, slots and availability
 * of tours, tables at restaurants, and rides. Ids are typed as `OptionId` throughout. Some replies
 * may be null as a whole as well as in their parts, so a reader has to check each level before
 * going deeper.
 */
import type { Amount, OptionId } from './ticket';

export type SupplierPrice = {
  CityTourId?: OptionId;
  TourTimeOptionId?: OptionId;
  TransferId?: OptionId;
  AdultPrice?: Amount;
  ChildPrice?: Amount;
};

/** The same slots in two spellings: the older ticket screens read `TimeSlot`, the newer one `result`. */
export type SupplierSlotsReply = {
  TimeSlot?: { StartDateTime: string; TourTimeSlotId: OptionId; EventID?: OptionId | null; Available: Amount }[] | null;
  result?: { timeSlot: string; timeSlotId: OptionId }[] | null;
} | null;

/**
 * The status comes as a number or a text, so a strict comparison with one form misses the other.
 */
export type SupplierAvailabilityReply = { result?: { status?: number | string } | null } | null;

/** What the partners need to know of a booking to cancel it. */
export type PartnerBooking = {
  partner?: string | null;
  visit_id?: OptionId | null;
  rayna_details?: { booking_master_id?: OptionId | null }[] | null;
};

export type TableQuery = { placeId: OptionId; date: string; persons: number };
/**
 * The hour comes first and both are plain numbers: five past nine is `[9, 5]`, without leading
 * zeros.
 */
export type TableSlot = { time: [hour: number, minute: number]; available: string };
export type TablesReply = {
  success?: boolean;
  result?: {
    /**
     * Each area offers up to three slots, and any of them may be missing or null.
     */
    results?: ({ areaId?: OptionId | null } & Partial<Record<'previous' | 'current' | 'next', TableSlot | null>>)[];
  } | null;
} | null;
export type FreeTables = { availability: string[]; areaId: OptionId | null };

export type TableRequest = Record<string, string | number | boolean | null | undefined>;
export type TableReply = { error?: string; result?: { code: string; status: string; visitId: OptionId } };

export type RideProduct = { product_id: OptionId; display_name: string; availibility_now: boolean };
export type RidePrice = { estimate?: string };
export type RideStop = { latitude: number; longitude: number; nickname: string };
export type RideEstimate = RidePrice & { eta?: number; product_id: OptionId; pickup: RideStop; dropoff: RideStop };
