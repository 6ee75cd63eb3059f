import type { Activity } from '@/types/activity';

/** What a tapped card tells of itself. */
export type Viewed = {
  activity_id?: number | null;
  activity_name?: string | null;
  vendor_name?: string | null;
  [key: string]: unknown;
};

/** Unlike `selectionOf`, it keeps the ages as a list. */
export const viewedOf = ({ id, name, location_name, categories, ages }: Activity) => ({
  activity_id: id,
  activity_name: name ?? '',
  vendor_name: location_name ?? '',
  categories: (categories ?? []).join(' | '),
  ages: ages ?? [],
});

/** The reports know three forms of the content: as it is, under the key "0", and in a list of its own. */
export type ViewForm = { content: 'plain' | 'keyed'; currency?: string | null } | { content: 'listed' };

const spelledOut = (name?: string | null) => (name ?? '').replace('&', 'and');

/** The parameters of the social network's custom content-view event. */
export function customViewOf({ categories: _, ...viewed }: Viewed, form: ViewForm) {
  const content = {
    ...viewed,
    activity_name: spelledOut(viewed.activity_name),
    vendor_name: spelledOut(viewed.vendor_name),
  };
  if (form.content === 'listed') {
    return { fb_content: [[content]], fb_content_type: 'activity', fb_content_id: viewed.activity_id };
  }
  return {
    fb_content: [form.content === 'keyed' ? { 0: content } : content],
    fb_content_type: 'activity',
    fb_currency: form.currency ?? '',
    _valueToSum: 0,
  };
}

/** The parameters of its purchase event. */
export const customPurchaseOf = ({ id, name, location_name }: Activity, amount: number) => ({
  fb_content: [{ activity_id: id, activity_name: spelledOut(name), vendor_name: spelledOut(location_name), amount }],
  fb_content_type: 'activity',
  fb_content_id: id,
  _valueToSum: amount,
});
