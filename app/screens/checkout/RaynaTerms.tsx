import { ScrollView, StyleSheet, View } from 'react-native';

import { CloseButton, Colors, Constants, Header, HtmlView } from '@/components';
import { useNav, type ScreenProps } from '@/services/navigation';
import { tidyTerms } from '@/rules/booking/terms';

const MARGIN = 20;

export default function RaynaTerms({ route }: ScreenProps<'RaynaTerms'>) {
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
