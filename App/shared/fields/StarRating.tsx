/*
 * Offers a rating as five radio buttons in a row, each drawn as a star. The parent owns the
 * rating: a tap only calls `onNotaChange`, and the `nota` passed in decides what is drawn.
 */
import {StyleSheet, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {TouchableChoice} from '../buttons/TouchableChoice';

const STARS = [1, 2, 3, 4, 5];

interface Props {
  label: string;
  /**
   * Null and undefined count as 0 for the filling and match no star, so nothing is filled or
   * checked. A 3.5 would fill three stars and check none.
   */
  nota?: number | null;
  onNotaChange: (nota: number) => void;
}

export function StarRating({label, nota, onNotaChange}: Props) {
  return (
    <View role="radiogroup" accessibilityLabel={label} style={styles.stars}>
      {STARS.map(star => (
        <TouchableChoice
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={star === 1 ? '1 estrela' : `${star} estrelas`}
          checked={star === nota}
          onPress={() => onNotaChange(star)}
          style={styles.star}
          mark={
            <SharedIconComponent
              name={star <= (nota ?? 0) ? 'star' : 'star-border'}
              size={36}
              color={Colors.fire}
            />
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: {flexDirection: 'row', justifyContent: 'center'},
  star: {justifyContent: 'center'},
});
