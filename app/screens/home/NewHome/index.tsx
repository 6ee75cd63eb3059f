import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { List, Page, StatusView, useClearance, VideoModal } from '@/components';
import { ConfigStore, DataStore, MainHomeStore } from '@/stores';

import { BucketRow } from './BucketRow';
import { FloatingButtons } from './Floating';
import { Opening } from './Opening';
import { PopUps } from './PopUps';
import { TopBar } from './TopBar';

const CONTACT_BUTTON_ROOM = 64;

const NoRows = observer(function NoRows() {
  const status = DataStore.homeStatus;
  return (
    <StatusView load={{ loading: status === 'loading', failed: status === 'failed', reload: MainHomeStore.retry }} />
  );
});

export default observer(function NewHome() {
  const [video, setVideo] = useState<string | null>(null);
  const clearance = useClearance();
  const bottom = Math.max(clearance, 20);
  const { loadsEnded } = ConfigStore;
  useEffect(() => MainHomeStore.arrive(), [loadsEnded]);

  return (
    <Page header={<TopBar />}>
      <View style={styles.body}>
        <List
          testID="home-list"
          data={DataStore.buckets}
          keyExtractor={({ id }, index) => `${index} ${id}`}
          renderItem={({ item }) => <BucketRow bucket={item} onVideo={setVideo} />}
          initialNumToRender={2}
          maxToRenderPerBatch={2}
          windowSize={5}
          keyboardDismissMode="on-drag"
          ListHeaderComponent={Opening}
          ListEmptyComponent={NoRows}
          contentContainerStyle={{ paddingBottom: CONTACT_BUTTON_ROOM + bottom - clearance }}
        />
      </View>
      <FloatingButtons bottom={bottom} />
      <VideoModal url={video} onClose={() => setVideo(null)} />
      <PopUps />
    </Page>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1, overflow: 'hidden' },
});
