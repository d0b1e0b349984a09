/*
 * Raises one toast of each kind and a plain one, all in a single ToastHost that the page renders
 * itself. The buttons and the host are joined only by the ref.
 */
import {useRef} from 'react';
import {View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * Each key is both the button's label and the toast's title; the value is passed on as it is,
 * uncalled.
 */
const tipos = {
  Sucesso: ToastUtil.getSuccessConfig,
  Informação: ToastUtil.getInfoConfig,
  Erro: ToastUtil.getErrorConfig,
  Alerta: ToastUtil.getWarningConfig,
};

export default function ToastsPage() {
  // The ref object itself is handed over, not its current value, which is still null during the
  // first render.
  const host = useRef<ToastHostRef>(null);
  return (
    <View style={{flex: 1}}>
      <Pagina>
        <Exemplo titulo="Tipos">
          {Object.entries(tipos).map(([dsTitulo, config]) => (
            <SharedButtonComponent
              key={dsTitulo}
              onPress={() =>
                ToastUtil.mostrar({
                  dsTitulo,
                  dsSubtitulo: 'Isso pode levar alguns minutos dependendo da conexão.',
                  config,
                  ref: host,
                  duration: 4000,
                })
              }>
              {dsTitulo}
            </SharedButtonComponent>
          ))}
          <SharedButtonComponent onPress={() => ToastUtil.show('Código copiado', host)}>
            Simples
          </SharedButtonComponent>
        </Exemplo>
      </Pagina>
      <ToastHost ref={host} renderTypes={ToastUtil.renderTypes} />
    </View>
  );
}
