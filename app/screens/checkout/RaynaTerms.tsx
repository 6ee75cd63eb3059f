import { ScrollView, StyleSheet, View } from 'react-native';

import { CloseButton, Colors, Constants, Header, HtmlView } from '@/components';
import { useNav, type ScreenProps } from '@/services/navigation';
import { tidyTerms } from '@/rules/booking/terms';

/** `terms` is HTML. Our own and the supplier's look alike. */
export type Params = { terms: string; type?: 'tavo' | 'rayna' };

const MARGIN = 20;

export default function RaynaTerms({ route }: ScreenProps<Params>) {
  const { goBack } = useNav();
  return (
    <View style={styles.screen}>
      <Header right={<CloseButton onPress={goBack} />} />
      <ScrollView contentContainerStyle={styles.content}>
        <HtmlView html={tidyTerms(route.params.terms)} imagesMaxWidth={Constants.width - 2 * MARGIN} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.light },
  content: { padding: MARGIN },
});
