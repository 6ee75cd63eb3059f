import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, List, StatusView, VideoModal } from '@/components';
import { useTabBarClearance } from '@/components/tabs/useTabBarClearance';
import { DataStore, MainHomeStore } from '@/stores';

import { BucketRow } from './BucketRow';
import { FloatingButtons, SeasonalBackdrop } from './Floating';
import { Opening } from './Opening';
import { PopUps } from './PopUps';
import { TopBar } from './TopBar';

const CONTACT_BUTTON_ROOM = 64;

const NoRows = observer(function NoRows() {
  const status = DataStore.homeStatus;
  return (
    <StatusView loading={status === 'loading'} failed={status === 'failed'} onRetry={() => DataStore.getHomeData()} />
  );
});

export default observer(function NewHome() {
  const [video, setVideo] = useState<string | null>(null);
  const bottom = Math.max(useTabBarClearance(), 20);
  useEffect(() => MainHomeStore.arrive(), []);

  return (
    <View style={styles.page}>
      <TopBar />
      <View style={styles.body}>
        <SeasonalBackdrop />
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
          contentContainerStyle={{ paddingBottom: bottom + CONTACT_BUTTON_ROOM }}
        />
      </View>
      <FloatingButtons bottom={bottom} />
      <VideoModal url={video} onClose={() => setVideo(null)} />
      <PopUps />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.light },
  body: { flex: 1, overflow: 'hidden' },
});
