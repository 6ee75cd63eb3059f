/*
 * Shows the account's city as a row that opens a list of the cities in `DataStore.tenants`. Both
 * come from stores and are read while rendering, so `observer` draws the row again when they
 * change. A tap on a city goes to `UserStore.chooseCity`; no choice is kept here, just whether the
 * list is open.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { i18n } from '@/i18n';
import { tenantOf } from '@/rules/city';
import { DataStore, UserStore } from '@/stores';
import { Colors, Fonts } from '@/theme';
import type { City, Tenant } from '@/types/city';

import { Flag } from '../kit/Flag';
import { Glyph } from '../kit/Glyph';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/**
 * Used for the closed row and for the list alike. Without a `country_code` the flag is left out; a
 * long name is cut to one line.
 */
function CityName({ city: { name, country_code } }: { city: Tenant }) {
  return (
    <>
      {!!country_code && <Flag code={country_code} width={30} />}
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </>
  );
}

/** The account's city, and under it, on a tap, all the others. */
export const DropDown = observer(function DropDown() {
  const [open, setOpen] = useState(false);
  // A tenant without an `id` counts as no choice yet: the row then shows a prompt in place of its
  // name.
  const { tenant } = UserStore.account;

  // Closes the list first and doesn't wait for the store, so the row keeps the old city until the
  // account changes.
  function choose(city: City) {
    setOpen(false);
    void UserStore.chooseCity(city);
  }

  return (
    <View style={styles.column}>
      <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.row}>
        <CityName city={tenant.id ? tenant : { ...tenant, name: 'Select Country' }} />
        <Glyph name={open ? 'chevron-up' : 'chevron-down'} size={16} color={Colors.royal} />
      </Touchable>
      {open && (
        <View style={styles.panel}>
          {DataStore.tenants.map((city) => (
            <Touchable key={city.id} onPress={() => choose(city)} style={[styles.row, styles.choice]}>
              <CityName city={tenantOf(city, i18n.locale)} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { width: 200 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 44 },
  name: { flexShrink: 1, fontSize: Fonts.m, color: Colors.lightBlack },
  panel: {
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.stabledark,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  choice: { paddingHorizontal: 10, borderBottomWidth: 1, borderColor: Colors.stable },
});
