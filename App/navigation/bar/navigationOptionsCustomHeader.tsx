import type {StackHeaderProps, StackNavigationOptions} from '@react-navigation/stack';

import type {FrameParams} from '../../core/navigation/routeTypes';
import {LimiteDeErro} from '../../shared/screens/LimiteDeErro';
import type {AppBarKind} from '../RouteRow';
import {HeaderComponent, type HeaderComponentProps} from './HeaderComponent';

type HeaderOptions = Pick<
  HeaderComponentProps,
  'flExibirAvatar' | 'flExibirBotoes' | 'flHeaderAzul' | 'flExibirBotaoSairApp'
>;

const kinds: Record<Exclude<AppBarKind, 'none'>, HeaderOptions> = {
  standard: {},
  noButtons: {flExibirBotoes: false},
  exit: {flExibirBotoes: false, flExibirBotaoSairApp: true},
  avatar: {flExibirAvatar: true},
  avatarCello: {flExibirAvatar: true, flHeaderAzul: true},
};

/** The options of a route with this kind of app bar. The bar follows what its screen puts into the parameters. */
export function navigationOptionsCustomHeader(kind: AppBarKind): StackNavigationOptions {
  if (kind === 'none') return {headerShown: false};
  const {flExibirBotoes = true, ...options} = kinds[kind];
  function header({route, back}: StackHeaderProps) {
    const {appBar, flOrigemRegraAcesso}: FrameParams = route.params ?? {};
    return (
      <HeaderComponent
        {...options}
        // What lies beneath this very route: a screen that slides over home leaves the avatar there.
        flExibirVoltar={back !== undefined}
        flExibirBotoes={flExibirBotoes && !flOrigemRegraAcesso}
        customHeaderRight={appBar?.headerRight && <LimiteDeErro>{appBar.headerRight}</LimiteDeErro>}
        title={appBar?.title}
      />
    );
  }
  return {headerShown: true, header};
}
