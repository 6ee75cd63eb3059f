/*
 * Wraps lists of `DataStore` in titled sections for a home, leaving out a section, title included,
 * while its list is empty.
 */
import { observer } from 'mobx-react-lite';

import { t } from '@/i18n';
import { isCityIn } from '@/rules/cityGroups';
import { DataStore, UserStore } from '@/stores';

import { BloggerSlider } from '../blog/BloggerSlider';
import { Section } from '../Section';
import { PackageSlider } from './PackageSlider';

/**
 * Reads the list while rendering, so the section appears by itself once packages arrive.
 */
export const Packages = observer(function Packages() {
  if (DataStore.packages.length === 0) return null;
  return (
    <Section title={t('home.packages')}>
      <PackageSlider data={DataStore.packages} />
    </Section>
  );
});

/**
 * The two sections are independent. Posts alone aren't enough for the blog: the tenant must also
 * belong to the 'blogOnHome' group of cities.
 */
export const CollectionsAndBlog = observer(function CollectionsAndBlog() {
  const { collections, blogPosts } = DataStore;
  return (
    <>
      {collections.length > 0 && (
        <Section title={t('home.collections')}>
          <BloggerSlider type="collection" data={collections} />
        </Section>
      )}
      {blogPosts.length > 0 && isCityIn('blogOnHome', UserStore.account.tenant.id) && (
        <Section title={t('home.blogPosts')}>
          <BloggerSlider type="blogPosts" data={blogPosts} />
        </Section>
      )}
    </>
  );
});
