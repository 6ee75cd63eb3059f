import type { SuggestionFields } from '../formParts';

// The order of the keys is the order of the form's parts.

export type Sender = { name: string; email: string };

export type ActivityNotes = {
  phone: string;
  description: string;
  ages: string;
  /** These two only for an activity that isn't listed yet. */
  activityName: string;
  areaId?: number;
};

/** An edit to the activity with that id, or a new activity without one. */
export function editFields({ name, email }: Sender, notes: ActivityNotes, activityId?: number): SuggestionFields {
  const { phone, description, ages, activityName, areaId } = notes;
  const opening = { name, email, phone, description };
  return activityId === undefined
    ? { ...opening, kind: 'add_activity', ages, area_id: areaId, activity_name: activityName, title: '', website: '' }
    : { ...opening, kind: 'edit_activity', ages, activity_id: activityId };
}

export function claimFields({ name, email, phone }: Sender & { phone: string }, activityId: number): SuggestionFields {
  return { name, email, activity_id: activityId, phone, kind: 'claim_activity' };
}

export function photoFields({ name, email }: Sender, activityId: number): SuggestionFields {
  return { name, email, kind: 'user_photos', activity_id: activityId };
}

/** Words about the app travel as the proposal of an activity. */
export function feedbackFields({ name, email }: Sender, cityId: number | null, description: string): SuggestionFields {
  return { name, email, area_id: cityId, description, kind: 'add_activity', activity_name: 'Review from app' };
}
