import type {Codigo} from '@/api/types';
import {operations} from '@/core/hooks/operations';
import {saysNone} from '@/core/http/saysNone';
import {captureSession} from '@/core/session/captureSession';
import {keptForStudent} from '@/core/session/keptForStudent';
import type {DadosAulaPlayer} from '@/features/player/public/EstadoPlayerAula';
import {useAulasSobDemandaService} from '@/features/player/public/useAulasSobDemandaService';
import {useAulasConceituaisService} from './useAulasConceituaisService';

export interface AulaVista {
  cdUsuario: string;
  cdTipo: DadosAulaPlayer['cdTipo'];
  cdAula: Codigo;
}

const VALIDADE = 30 * 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<AulaVista>('aulasVistas', VALIDADE);

/** Undefined after a change of session: the classes would otherwise count as watched by the next student. */
async function abrirVistas() {
  const isCurrent = captureSession();
  const vistas = await doAluno();
  return isCurrent() ? vistas : undefined;
}
type Vistas = Awaited<ReturnType<typeof doAluno>>;

const chaveDa = ({cdTipo, cdAula}: AulaVista) => `${cdTipo} ${cdAula}`;

/** For up to 30 days the phone remembers a watched class that the university hasn't accepted or refused. */
export function useAulasVistas() {
  const conceituais = useAulasConceituaisService();
  const sobDemanda = useAulasSobDemandaService();

  const enviar = (vistas: Vistas, aula: AulaVista) =>
    operations.join(`aula vista ${chaveDa(aula)}`, async () => {
      const {marcarAulaComoVisualizado} = aula.cdTipo === 'CONCEITUAL' ? conceituais : sobDemanda;
      const answer = await marcarAulaComoVisualizado(aula.cdUsuario, aula.cdAula);
      // The server would refuse the same class every time.
      if (answer.ok || saysNone(answer)) await vistas.forget(chaveDa(aula));
    });

  return {
    marcarVista: async (aula: AulaVista): Promise<void> => {
      const vistas = await abrirVistas();
      if (!vistas) return;
      void vistas.keep(chaveDa(aula), aula);
      await enviar(vistas, aula);
    },
    // Resolves with the classes that the university doesn't know as watched yet.
    reenviarVistas: async (): Promise<AulaVista[]> => {
      const vistas = await abrirVistas();
      const pendentes = vistas?.all() ?? [];
      for (const aula of pendentes) void enviar(vistas!, aula);
      return pendentes;
    },
  };
}
