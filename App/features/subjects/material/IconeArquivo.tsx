/*
 * Picks an icon and a colour for a file type from a small table and adjusts the colour to the
 * current theme.
 */
import type {Texto} from '@/api/types';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

const BRANCO = '#FFFFFF';
const PRETO_TRANSPARENTE = '#00000050';

/**
 * The first column holds lower-case types separated by single spaces. A type has to equal one of
 * these words, so "ppt" and "pptx" both need to be listed.
 */
const ICONES: [tipos: string, icone: string, cor: string][] = [
  ['doc docx', 'file-word', '#48b0f7'],
  ['jpeg jpg png', 'file-image', '#31dcbe'],
  ['mp3', 'file-music', '#246897'],
  ['mp4', 'movie', '#ffc400'],
  ['pdf', 'file-pdf-box', '#f55753'],
  ['ppt ppts pptx', 'file-powerpoint', '#3b4752'],
  ['txt', 'text-box', BRANCO],
  ['xls xlsx', 'file-excel', '#31dcbe55'],
  ['zip rar', 'folder-zip', PRETO_TRANSPARENTE],
];

export function IconeArquivo({tipo}: {tipo: Texto | undefined}) {
  const {colors} = useTemaService();
  const procurado = String(tipo ?? '').toLowerCase();
  // An unknown, missing or empty type matches no word and gets the plain file icon.
  const [, icone, cor] = ICONES.find(([tipos]) => tipos.split(' ').some(um => um === procurado)) ?? [
    '',
    'file',
    Colors.cello,
  ];
  // White would be invisible on a light background.
  const visivel = cor === BRANCO ? colors.onSurface : readableColor(cor, colors);
  return <SharedIconComponent type="MaterialCommunityIcons" name={icone} color={visivel} />;
}
