/*
 * Draws one banner for each icon code. The codes are read from iconesBanner, so a new icon shows
 * up here without a change; the cast is needed because Object.keys returns plain strings.
 */
import {BannerPromovidoComponent} from '@/features/home/public/BannerPromovidoComponent';
import {type CodigoIcone, iconesBanner} from '@/features/home/public/iconesBanner';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

export default function BannersPage() {
  return (
    <Pagina>
      {(Object.keys(iconesBanner) as CodigoIcone[]).map(cdICone => (
        <Exemplo key={cdICone} titulo={cdICone}>
          <BannerPromovidoComponent
            visible
            titulo="Título do banner"
            subtitulo="Subtítulo"
            cdICone={cdICone}
            gradientColors={['#60a7e6', '#073e6e']}
            larguraItem={235}
            onPress={() => undefined}
          />
        </Exemplo>
      ))}
    </Pagina>
  );
}
