import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ActivityResult, BackButton, Colors, Header, List, Page } from '@/components';
import { t } from '@/i18n';
import { UserStore } from '@/stores';

import { membersOnly } from './shared/membersOnly';
import { NothingYet } from './shared/NothingYet';

const Favorites = observer(function Favorites() {
  const header = (
    <Header
      title={t('favorites.header')}
      color={Colors.light}
      statusbar="light"
      left={<BackButton light />}
      style={styles.bar}
    />
  );
  return (
    <Page header={header}>
      <List
        data={UserStore.account.favorite_activities}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={<NothingYet title={t('favorites.title')} subtitle={t('favorites.subtitle')} />}
        renderItem={({ item }) => <ActivityResult activity={item} />}
      />
    </Page>
  );
});

export default membersOnly(Favorites);

const styles = StyleSheet.create({ bar: { borderBottomWidth: 0, backgroundColor: Colors.positive } });
