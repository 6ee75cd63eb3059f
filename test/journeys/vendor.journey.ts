/*
 * Drives the Vendor screen, which is opened directly with a company in its params instead of being
 * reached from Home. One journey walks down from a vendor to a place, its hours and an activity
 * and then back up; another posts a comment on a review and looks for it again through the
 * vendor's list; the last opens four vendors in a row on one running app. Changes to the backend's
 * data or replies are made before the app starts, so the first load already sees them.
 */
import type { Company } from '../../app/types/activity';
import { expect, test } from '../support/journey';
import { backTo, events, expectOnTop, heading } from '../support/steps/activity';

test('a family goes from a vendor to one of its places, its hours and an activity, and back', async ({
  phone,
  page,
}) => {
  await phone.start({ member: true });
  await phone.open('ActivityFlow', { screen: 'Vendor', params: { company: { id: 101 } } });
  await expect(heading(page, 'Locations')).toBeVisible();
  await expect(heading(page, 'Activities')).toHaveCount(0);
  await phone.shot('several');

  await phone.button('Jumeirah').click();
  await expect(phone.text('Open every day')).toBeVisible();
  await expect(page.getByLabel('Location', { exact: true })).toBeVisible();
  await phone.shot('location');
  await phone.button('Opening hours').click();
  // One line for each day of the week, as the place is open every day with the same hours.
  await expect(phone.text('10:00 AM - 08:00 PM')).toHaveCount(7);
  await phone.shot('hours');
  await backTo(phone, 'Vendor');

  await phone.button(/Splash Bay Water Park/).click();
  await expectOnTop(page, 'Activity', { activity: { id: 501 } });
  expect(await events(phone, 'activitySelected')).toMatchObject([{ activity_id: 501, source: 'vendor' }]);
  await backTo(phone, 'Vendor');
  // The place and the vendor it belongs to are both on a screen named Vendor, so the name cannot
  // tell whether this step back worked. The company id in the params can.
  await phone.pressBack();
  await expectOnTop(page, 'Vendor', { company: { id: 101 } });
  await backTo(phone, 'Home');
});

test('a member answers one of a vendor’s reviews, and finds the answer among them', async ({
  phone,
  page,
  backend,
}) => {
  const { reviews } = backend.world.catalogue;
  // With the lists emptied, no seeded comment can account for the text found at the end.
  for (const review of reviews) review.comments = [];
  await phone.start({ member: true });
  await phone.open('ActivityFlow', { screen: 'Vendor', params: { company: { id: 101 } } });
  await phone.button('More reviews').click();
  await phone
    .button(/^Yousef A\./)
    .first()
    .click();
  await expectOnTop(page, 'ReviewDetails');

  await phone.button('Comment').click();
  await phone.field('Your comment').fill('Is there shade?');
  // The wait begins before the click, since a response that came before anyone listened would be
  // missed and the test would hang.
  const reloaded = page.waitForResponse(/companies/);
  await phone.button('Post comment').click();
  await phone.answerAlert('Thank you for sharing your comment.');
  await expectOnTop(page, 'ReviewDetails');
  // A response resolves once its headers are in; finished() also waits for the body, so the way
  // back does not start halfway through the reload.
  await (await reloaded).finished();
  await backTo(phone, 'Reviews');
  await backTo(phone, 'Vendor');
  await phone.button('More reviews').click();
  await expect(phone.text('Is there shade?')).toBeVisible();
});

test('a long list, a group of venues and a vendor without a place each have their page', async ({
  phone,
  page,
  backend,
}) => {
  const six = [1, 2, 3, 4, 5, 6].map((id) => ({ id, name: `Course ${id}` }));
  const hidden = (place: Company) => ({ ...place, hide_map: true });
  // Six activities are one more than the five listed at first, the smallest number that brings up
  // See More.
  const edit = (vendor: Company) => ({ ...vendor, activities: six, locations: vendor.locations?.map(hidden) });
  backend.script('/companies/104', { edit });
  backend.script('/companies/106', { edit: (vendor: Company) => ({ ...vendor, locations: [] }) });
  const open = (company: object) => phone.open('ActivityFlow', { screen: 'Vendor', params: { company } });
  await phone.start({ member: true });

  await open({ id: 104 });
  await expect(phone.button(/^Course \d$/)).toHaveCount(5);
  await phone.button('See More').click();
  await expect(phone.button(/^Course \d$/)).toHaveCount(6);
  await expect(phone.button('See More')).toHaveCount(0);
  await expect(page.getByLabel('Location', { exact: true })).toHaveCount(0);
  await phone.shot('location-without-map');

  await open({ id: 107 });
  await expect(heading(page, 'Venues')).toBeVisible();
  await expect(phone.text(/Reviews?$/)).toHaveCount(0);
  await phone.shot('cluster');

  await open({ id: 106 });
  await expect(phone.button(/Deep Blue Aquarium/)).toBeVisible();
  await expect(heading(page, 'Information')).toHaveCount(0);
  await phone.shot('no-location');

  await open({ name: 'A kiosk', phone: '+97140000001' });
  await expect(phone.button('Call the organizer')).toBeVisible();
  // Companies 104, 107 and 106 were asked for once each. The kiosk has no id, so its page is drawn
  // from the params alone, without a request.
  expect(backend.requests(/companies/)).toHaveLength(3);
});
