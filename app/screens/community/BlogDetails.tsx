import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import {
  BackButton,
  BucketHeader,
  Colors,
  Fonts,
  Header,
  HtmlView,
  Loader,
  NoResults,
  Page,
  ShareButton,
  useIsInFront,
  useLoad,
} from '@/components';
import { share } from '@/platform/share';
import { cleanedHtml, dropSigns, linkedActivityId, postAt } from '@/rules/community/blog';
import { Segment } from '@/services/analytics';
import { pushActivity } from '@/services/destinations';
import { log } from '@/services/log';
import { useNav, type ScreenProps } from '@/services/navigation';
import { openOutside } from '@/services/openOutside';
import { DataStore } from '@/stores';

const TAG_STYLES = { p: { marginTop: 10, marginBottom: 20 } };

function shareBlog(url: string, title = '') {
  void Segment.track('blogshared', { url, title });
  share({ url, title, message: title }).then(
    (wasShared) => wasShared || log('catch blog'),
    (error) => log('catch blog', error),
  );
}

export default observer(function BlogDetails({ route }: ScreenProps<'BlogDetails'>) {
  const nav = useNav();
  const { item } = route.params;
  const { loading } = useLoad(DataStore.getblogPosts, [item.id, item.url]);
  const { title, links, content } = postAt(DataStore.blogPosts, item.url) ?? item;
  const [address, picture] = links ?? [];
  const html = cleanedHtml(content);

  // Opened by a link to another page of the web site, or the feed is lost: the site itself has more to show.
  const page = loading || html ? undefined : item.url;
  const isInFront = useIsInFront();
  useEffect(() => {
    if (page && isInFront) nav.startOver('WebBrowseGeneral', { source: page });
  }, [page, isInFront, nav]);

  function follow(link: string) {
    const id = linkedActivityId(link);
    if (id) pushActivity(nav, id);
    else openOutside(link);
  }

  if (!html) {
    return (
      <Page header={<Header title={title} screen="blogs" left={<BackButton />} />}>
        {loading || page ? <Loader /> : <NoResults />}
      </Page>
    );
  }
  return (
    <BucketHeader
      screen="blogs"
      bucket={{ name: title, avatar_url: picture?.url }}
      left={<BackButton light />}
      share={address && <ShareButton light onPress={() => shareBlog(address.url, title)} />}
    >
      <HtmlView
        html={html}
        baseFontStyle={styles.text}
        containerStyle={styles.content}
        tagsStyles={TAG_STYLES}
        alterChildren={dropSigns}
        onLinkPress={follow}
      />
    </BucketHeader>
  );
});

const styles = StyleSheet.create({
  content: { padding: 20 },
  text: { fontSize: Fonts.m, lineHeight: 20, color: Colors.royal },
});
