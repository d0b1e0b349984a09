/*
 * Draws the gallery from its address: useGalleryAddress gives the page and the dark mode, and the
 * buttons change them through go. The page name picks an entry of galleryPages; without one, the
 * list of pages appears. The toast host stands outside that choice, so it stays mounted when the
 * page changes.
 */
import {Suspense, useEffect, useEffectEvent} from 'react';
import {ScrollView, View} from 'react-native';
import {Appbar, List} from 'react-native-paper';

import {registerToast} from '@/shared/toasts/toast';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {AparenciaTipos} from '@/theme/AparenciaTipos';
import {useTemaService} from '@/theme/useTemaService';
import {galleryPages} from './galleryPages';
import {useGalleryAddress} from './useGalleryAddress';

export default function GalleryScreen() {
  const {page, dark, go} = useGalleryAddress();
  const {colors, definirTema} = useTemaService();
  // An unknown name finds nothing, so it leads to the list just as a missing page does.
  const open = galleryPages.find(({name}) => name === page);

  // Keeps definirTema out of the dependencies: the effect runs after the first render and when
  // dark changes, not whenever the hook returns a new function.
  const applyTheme = useEffectEvent(definirTema);
  useEffect(() => applyTheme(dark ? AparenciaTipos.dark : AparenciaTipos.light), [dark]);

  return (
    <View style={{flex: 1, backgroundColor: colors.background}}>
      <Appbar.Header statusBarHeight={0}>
        {open && <Appbar.BackAction accessibilityLabel="Todas as páginas" onPress={() => go({page: null})} />}
        <Appbar.Content title={open?.name ?? 'Galeria'} />
        <Appbar.Action
          icon={dark ? 'weather-sunny' : 'weather-night'}
          accessibilityLabel={dark ? 'Modo claro' : 'Modo escuro'}
          onPress={() => go({dark: !dark})}
        />
      </Appbar.Header>
      {/* An animated loading indicator would slow the loading down on a weak computer. */}
      {open ? (
        <Suspense>
          <open.Page />
        </Suspense>
      ) : (
        <ScrollView>
          {galleryPages.map(({name}) => (
            <List.Item key={name} title={name} onPress={() => go({page: name})} />
          ))}
        </ScrollView>
      )}
      <ToastHost ref={registerToast} renderTypes={ToastUtil.renderTypes} />
    </View>
  );
}
