import {useEnvioComLista} from '../../../core/hooks/useEnvioComLista';
import type {DadosGeraisECadastrais} from '../../../api/main/lyceum/cadastroTypes';
import type {Load} from '../../../core/hooks/useLoad';
import {useSend} from '../../../core/hooks/useSend';
import {envioUnico} from '../../../core/http/envioUnico';
import {ifLoaded} from '../../../core/http/ifLoaded';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useKestraboniService} from '../public/useKestraboniService';
import {type Campos, type ContaPixAutomatico, isContaCadastrada, isGravada} from './contaPixAutomatico';

interface Options {
  item: ContaPixAutomatico;
  /** What the form holds. */
  campos: Campos;
  aluno: Load<DadosGeraisECadastrais>;
}

/** Saves the bank account for the automatic Pix, or removes it. Both requests take effect only once. */
export function useEnvioPixAutomatico({item, campos, aluno}: Options) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const service = useKestraboniService();
  const flAtualizar = isContaCadastrada(item);

  const enviar = async () => {
    const {bank, charge = [], ...resto} = campos;
    if (flAtualizar) return service.atualizarBancoPixAutomatico({id: item.id ?? '', student, charge});
    const headOffice = aluno.data?.faculdade ?? (await aluno.fetch())?.faculdade;
    return service.cadastrarBancoPixAutomatico({
      ...resto,
      id: item.id,
      headOffice,
      student,
      bank: bank?.id,
      charge,
    });
  };
  const id = flAtualizar ? item.id : undefined;
  const enviarUmaVez = useEnvioComLista(() => service.buscarCofresPixAutomatico(student), !flAtualizar);
  const {send: salvar, flEnviando: flSalvando} = useSend(() =>
    enviarUmaVez({
      chave: `Pix automático ${JSON.stringify([id, campos.bank?.id, campos.agency, campos.account, campos.charge])}`,
      enviar,
      antes: flAtualizar ? [] : undefined,
      parecidos: (cofres = []) => cofres.filter(cofre => isGravada(cofre, campos, id)),
      codigo: cofre => cofre.id,
    }),
  );
  const {send: remover, flEnviando: flRemovendo} = useSend(() =>
    envioUnico({
      chave: `remover Pix automático ${item.id}`,
      enviar: () => service.removerBancoPixAutomatico(item.id ?? ''),
      antes: [],
      procurar: () =>
        ifLoaded(
          service.buscarCofresPixAutomatico(student),
          cofres => !cofres?.some(cofre => mesmoCodigo(cofre.id, item.id)),
        ),
    }),
  );

  return {salvar, flSalvando, remover, flRemovendo};
}
