/*
 * Draws the parts of a detail page: headers that lie over picture sliders, reviews and the pieces
 * of a review stream. The header and slider samples go through one function that puts a bar over a
 * slider, and differ in the pair they pass and in the title. The stream samples take their data
 * from one made-up entry, which itself extends a made-up review. Those builders are functions, so
 * their texts are looked up at each drawing.
 */
import type { ComponentType } from 'react';

import {
  ActivityHeaderAnimation,
  ActivitySliderAnimation,
  Avatar,
  BackButton,
  Byline,
  Colors,
  HeaderAnimation,
  PackageHeaderAnimation,
  PackageSliderAnimation,
  ReviewCard,
  SimilarActivities,
  SliderAnimation,
  StreamActions,
  StreamActivity,
  StreamComment,
  StreamItem,
  StreamPhoto,
  StreamPhotoRow,
  StreamPhotos,
  StreamReview,
} from '@/components';

import { nothing, photo, say, Screen, Stack, type Samples } from '../sample';

/**
 * Worked out once at module load and shared by the sliders, the review card and the stream entry,
 * so it must not be changed in place.
 */
const pictures = [photo('zoo'), photo('farm'), photo('desert')];

/**
 * The two comments differ only in their id, which keeps them distinct in a list.
 */
const review = () => ({
  id: 1,
  total_likes: 3,
  comments: [1, 2].map((id) => ({ id, user: { name: say('Omar', 'عمر') }, comment: say('Thank you!', 'شكرًا!') })),
});

const similar = () => ({ name: say('City Zoo', 'حديقة الحيوان'), location_name: say('Downtown', 'وسط المدينة') });

/**
 * The spread brings in id 1, three likes and two comments, and the fields after it add what a
 * stream entry needs. The photos are objects with a uri, where the review card takes the bare
 * addresses.
 */
const entry = () => ({
  ...review(),
  type: 'review',
  author: say('Layla', 'ليلى'),
  reviewer: say('Layla', 'ليلى'),
  date: '2025-03-14T10:30:00',
  stars: 4,
  content: say('The children loved it.', 'أحبّه الأطفال.'),
  activity: { id: 1, ...similar() },
  photos: pictures.map((uri) => ({ uri })),
});

/**
 * The slider comes first and the bar second, because a later sibling is painted on top when the
 * two overlap. The Bar type is taken from HeaderAnimation, so any other bar passed in must accept
 * the same props.
 */
const over = (Bar: typeof HeaderAnimation, Slider: ComponentType, title?: string) => (
  <Screen height={230}>
    <Slider />
    <Bar title={title} color={Colors.light} statusbar="light" left={<BackButton light onPress={nothing} />} />
  </Screen>
);
/**
 * The three small wrappers each feed a different shape: a list of addresses here, a list of
 * objects with attachment_url for packages, and a single attachment for one picture. They are
 * defined once at module level, so React sees the same component type at each drawing.
 */
const Slider = () => <SliderAnimation activity={{ attachments: pictures }} />;
const PackageSlider = () => (
  <PackageSliderAnimation activity={{ packages_attachments: pictures.map((url) => ({ attachment_url: url })) }} />
);
const OnePicture = () => <ActivitySliderAnimation activity={{ attachment: photo('farm') }} />;

export const details: Samples = {
  HeaderAnimation: () => over(HeaderAnimation, Slider, similar().name),
  // The title is a single space, which JavaScript treats as true. It therefore counts as a given
  // title in a truth check, unlike the missing title in the samples that leave it out.
  SliderAnimation: () => over(HeaderAnimation, Slider, ' '),
  PackageHeaderAnimation: () => over(PackageHeaderAnimation, PackageSlider),
  PackageSliderAnimation: () => over(PackageHeaderAnimation, PackageSlider, ' '),
  ActivityHeaderAnimation: () => over(ActivityHeaderAnimation, OnePicture),
  ActivitySliderAnimation: () => over(ActivityHeaderAnimation, OnePicture, ' '),
  // Sets a paid activity, down from 80 to 60 or 25% off, beside a free one that has no price
  // fields.
  SimilarActivities: () => (
    <SimilarActivities
      activities={[
        { id: 1, ...similar(), attachment: photo('zoo'), price: 60, original_price: 80, rate: 4 },
        { id: 2, ...similar(), attachment: photo('farm'), free_activity: true },
      ]}
      onPress={nothing}
    />
  ),
  // The review text, date and stars are passed as separate props; item only brings the id, likes
  // and comments.
  ReviewCard: () => (
    <Stack>
      <ReviewCard
        withStars
        withActions
        item={review()}
        reviewer={say('Layla', 'ليلى')}
        date="2026-03-05T10:00:00Z"
        rating={4}
        review={say('The children didn’t want to leave.', 'لم يرغب الأطفال في المغادرة.')}
        attachments={pictures}
        margin={0}
      />
    </Stack>
  ),
  StreamActions: () => <StreamActions review={review()} />,
  StreamComment: () => <StreamComment review={review()} />,
  Avatar: () => <Avatar uri={photo('zoo')} />,
  // Calls entry more than once, which is harmless because each call builds a new object with the
  // same values.
  Byline: () => <Byline avatar={photo('zoo')} title={entry().author} date={entry().date} stars={4} />,
  StreamItem: () => <StreamItem data={{ ...entry(), avatar_url: photo('zoo') }} />,
  StreamReview: () => <StreamReview data={entry()} />,
  StreamPhotos: () => <StreamPhotos data={entry()} />,
  StreamPhotoRow: () => <StreamPhotoRow photos={entry().photos} margin={0} />,
  StreamActivity: () => (
    <StreamActivity data={{ id: 1, src: { uri: photo('zoo') }, rating: 4, title: similar().name }} />
  ),
  StreamPhoto: () => <StreamPhoto data={{ uri: photo('zoo') }} />,
};
