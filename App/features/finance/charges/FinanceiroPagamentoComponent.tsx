/*
 * Shows the finance screen: a maintenance notice while that flag is active, otherwise the charges
 * with their filter chips. The state hook supplies the charges, the active filter and the selected
 * charge, and the chips and cards only report presses back to it. Selecting a charge mounts the
 * detail window over the list, and closing it goes through the same hook. The payment conditions
 * are read once here and passed on to the detail window.
 */
import {StyleSheet, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {useServicos} from '@/shared/access/useServicos';
import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {financeiroLog} from '../financeiroLog';
import {StatusCobranca} from '../public/StatusCobranca';
import {CartaoCobranca} from './CartaoCobranca';
import {FinanceiroPagamentoDetalheComponent} from './FinanceiroPagamentoDetalheComponent';
import {FinanceiroPagamentoPlaceHolderComponent} from './FinanceiroPagamentoPlaceHolderComponent';
import {useCondicoesDePagamento} from './useCondicoesDePagamento';
import {
  type Filtro,
  type ParametrosDasCobrancas,
  useFinanceiroPagamentoComponentState,
} from './useFinanceiroPagamentoComponentState';

/**
 * Both hooks stand before the early return, as React needs the same hooks in each render. The
 * visit is therefore logged during maintenance too.
 */
export function FinanceiroPagamentoComponent(parametros: ParametrosDasCobrancas) {
  const {isActive, refresh} = useServicos();
  financeiroLog.useAcessoTela();
  if (isActive(ControleServicoFlags.moduloFinanceiroEmManutencao))
    return (
      <SemConteudoComponentRefresh
        texto="No momento estamos em manutenção, por favor, volte novamente mais tarde."
        textButton="tentar novamente"
        onRefresh={() => void refresh()}
      />
    );
  // The list is a component of its own, so its hooks don't run during maintenance. Inlined here,
  // they would follow a conditional return, which breaks the rules of hooks.
  return <ListaDeCobrancas {...parametros} />;
}

/**
 * Filter id, chip text and colour, in display order. The colours come from the same table as the
 * card borders, so a chip matches its cards. `as const` keeps the ids as literal types, as the
 * chip's Filtro type needs.
 */
const FILTROS = [
  ['aVencer', 'Em Aberto', StatusCobranca.ABERTO.color],
  ['vencido', 'Vencido', StatusCobranca.EXPIRADO.color],
  ['pago', 'Pagamentos', StatusCobranca.PAGO.color],
] as const;

/**
 * Placeholder, failure text and empty text appear only when there are no cards to show. A reload
 * or a failed one therefore leaves the cards already listed in place.
 */
function ListaDeCobrancas(parametros: ParametrosDasCobrancas) {
  const estado = useFinanceiroPagamentoComponentState(parametros);
  const condicoes = useCondicoesDePagamento();
  // Only the overdue chip carries a count: with 3 overdue charges it reads "Vencido (3)", with 0
  // just "Vencido".
  const {carga, cobrancas, filtro, qtVencidas, selecionada} = estado;
  return (
    <View>
      <View style={styles.filtros}>
        {FILTROS.map(([filterId, dsChip, selectedColor]) => (
          <SharedCheckboxChipComponent<Filtro>
            key={filterId}
            filterId={filterId}
            dsChip={filterId === 'vencido' && qtVencidas ? `${dsChip} (${qtVencidas})` : dsChip}
            selectedColor={selectedColor}
            flAtivo={filtro === filterId}
            toggleFiltro={estado.toggleFiltro}
          />
        ))}
      </View>
      <Appeared key={filtro} />
      {cobrancas.map((cobranca, posicao) => (
        <CartaoCobranca
          key={posicao}
          cobranca={cobranca}
          flOcupado={estado.isReemitindo(cobranca)}
          onPress={() => estado.handleItemClick(cobranca)}
        />
      ))}
      {!cobrancas.length &&
        (carga.flFetching ? (
          <FinanceiroPagamentoPlaceHolderComponent />
        ) : (
          <SemConteudoComponentRefresh
            texto={
              carga.hasFailed
                ? 'Não foi possível carregar os pagamentos.'
                : 'Não há pagamentos a serem exibidos no momento'
            }
            textButton="Limpar filtros e tentar novamente"
            onRefresh={estado.fetchPagamentos}
          />
        ))}
      {selecionada && (
        <FinanceiroPagamentoDetalheComponent
          // Otherwise the digits for paying one charge could show beside another charge.
          key={selecionada.boleto ?? selecionada.cobranca}
          item={selecionada}
          condicoes={condicoes}
          conferirPagamento={estado.conferirPagamento}
          onClose={estado.onModalClose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  filtros: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginBottom: 10},
});
