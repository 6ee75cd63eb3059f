/*
 * Draws the parts of an activity's page from one made-up activity, so that name, rating, deal and
 * document agree from sample to sample. The press handlers come as one bundle and do nothing. The
 * shared texts are computed once, at import, while those written inside an entry are computed when
 * it is drawn.
 */
import {
  ActionButtons,
  BackButton,
  BucketHeader,
  Details,
  DownloadButton,
  Film,
  FoldedTerms,
  Headline,
  Notes,
  PicturePage,
  RatingRow,
  ShareButton,
  SliderAnimation,
  TermsText,
} from '@/components';
import type { Activity } from '@/types/activity';

import { nothing, photo, say, Screen, Stack, type Samples } from '../sample';

/**
 * The space at the end keeps the four copies apart. The length gives foldable parts something to
 * fold, and the link shows how plain text with an address in it is treated.
 */
const long = say(
  'Book ahead at https://zoo.example.test/tickets, and come early: the animals are liveliest before noon. ',
  'احجز مسبقًا عبر https://zoo.example.test/tickets، وتعال مبكرًا: تكون الحيوانات أنشط قبل الظهر. ',
).repeat(4);

/**
 * Fills the optional fields that the parts draw from. description is a list, here with a single
 * paragraph.
 */
const activity: Activity = {
  id: 501,
  name: say('City Zoo', 'حديقة الحيوان'),
  location_name: say('Green Parks', 'الحدائق الخضراء'),
  area_name: say('Downtown', 'وسط المدينة'),
  categories: [say('Animals', 'حيوانات'), say('Outdoors', 'في الهواء الطلق')],
  attachments: [photo('zoo')],
  show_reviews: true,
  average_rating: 4.4,
  total_reviews: 12,
  deal_info: say('Two children for the price of one.', 'طفلان بسعر طفل واحد.'),
  description: [long],
  annex_pdf_url: '/documents/501.pdf',
};

/**
 * Spread into Details, ActionButtons and RatingRow, so a handler added here reaches all three.
 */
const presses = { onPressAddToCalendar: nothing, onPressRating: nothing, onPressShare: nothing, onPressView: nothing };
const title = say('Top Tips', 'نصائح');

export const pages: Samples = {
  Details: () => (
    <>
      <SliderAnimation activity={activity} />
      <Details activity={activity} ages={say('3-12 yrs', '3-12 سنة')} description {...presses} />
    </>
  ),
  ActionButtons: () => <ActionButtons activity={activity} {...presses} />,
  // The second activity has nothing but an id, to show the row without a rating or reviews.
  RatingRow: () => (
    <Stack>
      <RatingRow activity={activity} {...presses} />
      <RatingRow activity={{ id: 1 }} {...presses} />
    </Stack>
  ),
  Headline: () => (
    <Stack>
      <Headline activity={activity} ages="2-12" />
    </Stack>
  ),
  Notes: () => (
    <>
      <Notes title={title} notes={long} />
      <Notes title={say('Deal', 'عرض')} notes={long} discount={activity} />
    </>
  ),
  DownloadButton: () => (
    <Stack>
      <DownloadButton activity={activity} />
    </Stack>
  ),
  // location exists in a browser. It is read when the sample is drawn, not at import, and keeps
  // the film on the gallery's own host.
  Film: () => (
    <Stack>
      <Film link={`${location.origin}/partners/youtube/embed/abc`} />
    </Stack>
  ),
  ShareButton: () => <ShareButton onPress={nothing} />,
  TermsText: () => <TermsText html={`<ol><li>${title}</li></ol>`} />,
  FoldedTerms: () => <FoldedTerms html={long} />,
  PicturePage: () => (
    <Screen height={300}>
      <PicturePage record={activity} right={<ShareButton light onPress={nothing} />} />
    </Screen>
  ),
  // The numbers serve as keys alone; four long notes give the header content to stand above.
  BucketHeader: () => (
    <Screen height={500}>
      <BucketHeader
        bucket={{ name: activity.name, avatar_url: photo('zoo') }}
        left={<BackButton light onPress={nothing} />}
        share={<ShareButton light onPress={nothing} />}
      >
        {[1, 2, 3, 4].map((key) => (
          <Notes key={key} title={title} notes={long} />
        ))}
      </BucketHeader>
    </Screen>
  ),
};
