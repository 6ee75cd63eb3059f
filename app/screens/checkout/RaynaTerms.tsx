/*
 * Shows the HTML terms passed in the route parameters after `tidyTerms` has processed them. Images
 * are limited to `Constants.width` less 40, the padding of 20 on both sides.
 */
import { StyleSheet } from 'react-native';

import { Constants, HtmlView, Page, Scroller } from '@/components';
import { useNav, type ScreenProps } from '@/services/navigation';
import { tidyTerms } from '@/rules/booking/terms';

const MARGIN = 20;

export default function RaynaTerms({ route }: ScreenProps<'RaynaTerms'>) {
  const { goBack } = useNav();
  return (
    <Page onClose={goBack}>
      <Scroller contentContainerStyle={styles.content}>
        <HtmlView html={tidyTerms(route.params.terms)} imagesMaxWidth={Constants.width - 2 * MARGIN} />
      </Scroller>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: MARGIN },
});
