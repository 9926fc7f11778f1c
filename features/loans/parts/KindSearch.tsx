import { View } from 'react-native';
import { NavSearch } from '../../../components/headers/NavSearch';

type KindSearchProps = {
  title: string;
  /** Whose search shows. */
  index: number;
  keywords: readonly string[];
  onSearchChange: (index: number, keyword: string) => void;
  withoutBack?: boolean;
  disableBorder?: boolean;
};

/**
 * The header over two lists. Each has a search field of its own, which keeps its text while the
 * other shows: what was typed just before a switch still belongs to the list left.
 */
export function KindSearch({ index, keywords, onSearchChange, ...bar }: KindSearchProps) {
  return keywords.map((keyword, at) => (
    <View key={at} style={at !== index && { display: 'none' }}>
      <NavSearch {...bar} value={keyword} onSearchChange={(text) => onSearchChange(at, text)} />
    </View>
  ));
}
