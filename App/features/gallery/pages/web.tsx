/*
 * Shows the web views in four cases: a page at an address, ready-made HTML, a page that reports
 * back, and a form sent with parameters. Only the third feeds state, through onMessage.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {SharedWebViewComponent} from '@/shared/web/SharedWebViewComponent';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import {arquivoLocal} from '../arquivoLocal';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * Runs inside the page. postMessage takes only strings, hence String(), and the closing true gives
 * the injected script a plain value to end on.
 */
const HEIGHT = 'ReactNativeWebView.postMessage(String(document.documentElement.scrollHeight)); true;';
/**
 * Each attempt has its own try, so one that throws yields "barrado" and the others still run. The
 * script finds the paragraph through its id, texto.
 */
const REACH = `<p id="texto">…</p><script>
  const tries = [() => parent.document.title, () => localStorage.length, () => document.cookie];
  texto.textContent = tries.map(attempt => { try { return 'alcança: ' + attempt() } catch { return 'barrado' } }).join(', ');
</script>`;

export default function WebPage() {
  // Empty until the page posts something.
  const [message, setMessage] = useState('');
  return (
    <Pagina>
      <Exemplo titulo="Página de um endereço">
        <View style={{height: 200}}>
          <CustomWebView source={{uri: arquivoLocal('galeria/pagina.html')}} />
        </View>
      </Exemplo>
      <Exemplo titulo="Página pronta que tenta alcançar o aplicativo">
        <View style={{height: 80}}>
          <CustomWebView source={{html: REACH}} />
        </View>
      </Exemplo>
      <Exemplo titulo="Falha, carrega na segunda vez e manda uma mensagem">
        <SharedTextoSpanComponent>{`Mensagem da página: ${message}`}</SharedTextoSpanComponent>
        <SharedWebViewComponent
          dsUrl={arquivoLocal('casos/segunda-vez.html')}
          injectedJs={HEIGHT}
          onMessage={setMessage}
        />
      </Exemplo>
      <Exemplo titulo="Formulário enviado">
        <SharedWebviewFormData
          dsUrl={arquivoLocal('casos/campos.html')}
          params={{tipo: '2a via', curso: 'Direito & Letras'}}
        />
      </Exemplo>
    </Pagina>
  );
}
