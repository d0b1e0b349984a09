/*
 * Shows one row per example of every route, sorted by route name, and a press opens the address
 * built from that row's parameters. A route without examples still gets one row, with an empty
 * description and no parameters.
 */
import {ScrollView} from 'react-native';
import {List} from 'react-native-paper';

import type {RouteName} from '@/core/navigation/routeTypes';
import {screenAddress} from '@/core/navigation/screenAddress';
import {routes} from '@/routes';
import {exemplosDeTelas} from '../exemplosDeTelas';

const names = (Object.keys(routes) as RouteName[]).sort();

export default function RoutesPage() {
  return (
    <ScrollView>
      {names.flatMap(name =>
        Object.entries(exemplosDeTelas[name] ?? {'': undefined}).map(([titulo, params]) => (
          <List.Item
            key={name + titulo}
            title={name}
            description={titulo}
            onPress={async () => {
              // A function is run only on press, and may be async.
              const exemplo = typeof params === 'function' ? await params() : params;
              globalThis.location?.assign(screenAddress(name, exemplo));
            }}
          />
        )),
      )}
    </ScrollView>
  );
}
