import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { Sheet, type SheetProps } from '../sheets/Sheet';
import { MessageTexts } from './MessageTexts';

type MessageSheetProps = SheetProps & {
  picture?: ReactNode;
  /** Under the picture; `title` would be in the sheet's first row. */
  heading?: string;
  headingStyle?: StyleProp<TextStyle>;
};

/** A sheet that says something: its children are the text, and the buttons are its `footer`. */
export function MessageSheet(props: MessageSheetProps) {
  const { picture, heading, headingStyle, children, ...sheet } = props;
  return (
    <Sheet {...sheet} label={sheet.label ?? (sheet.title || heading)}>
      <View style={{ gap: 8 }}>
        {picture}
        <MessageTexts title={heading} titleStyle={headingStyle}>
          {children}
        </MessageTexts>
      </View>
    </Sheet>
  );
}
