/*
 * Supplies the typesetter for formulas to `HtmlContent`, in place of one among the props.
 */
import HtmlContent, {type HtmlContentProps} from './HtmlContent';
import {typeset} from './typeset';

export default function HtmlContentWithFormulas(props: HtmlContentProps) {
  return <HtmlContent {...props} typeset={typeset} />;
}
