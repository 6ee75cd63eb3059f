/*
 * Builds the in-memory state of the catalogue: sample activities, packages and reviews, with empty
 * lists for what users send in. Each call makes new lists and a new counter.
 */
import { sampleActivities } from '../data/catalogue';
import { samplePackages } from '../data/catalogue/curated';
import { sampleReviews } from '../data/catalogue/reviews';

export type Upload = { type: string; bytes: ArrayBuffer };
/**
 * A suggestion may have no user, so userId can be null here, while a message needs a number.
 */
export type Suggestion = { userId: number | null; fields: Record<string, string>; photos: string[] };

export function createCatalogue() {
  // Kept in a variable because the reviews are made from the same array that the catalogue holds.
  const activities = sampleActivities();
  return {
    activities,
    packages: samplePackages(),
    reviews: sampleReviews(activities),
    /** The last id given to a review or a comment. */
    lastPostId: 1_000_000,
    uploads: [] as Upload[],
    suggestions: [] as Suggestion[],
    messages: [] as { activityId: number; userId: number; message: string }[],
  };
}
