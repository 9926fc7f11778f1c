/*
 * Shows the seller's notices in two tabs, with a button that marks all of them as read after a
 * confirmation. Lists, counts and loading come from useNotifications, and the opening of a notice
 * from useOpenNotification; the screen itself only remembers whether the question is open. The
 * page does not scroll, since the list inside it does.
 */
import { useState } from 'react';
import { Text, View, type ImageSourcePropType } from 'react-native';
import { Illustration } from '../../components/base/Illustration';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { AppList } from '../../components/list/AppList';
import { EmptyList } from '../../components/list/EmptyList';
import { SkeletonCard } from '../../components/list/SkeletonCard';
import { Page } from '../../components/page/Page';
import { Sheet } from '../../components/sheets/Sheet';
import { TabBar } from '../../components/tabs/TabBar';
import { IconRead } from '../../foundation/icons';
import { ImageNotif } from '../../foundation/images';
import { makeStyles, useColors } from '../../foundation/theme';
import { NotificationCard } from './NotificationCard';
import { useNotifications } from './useNotifications';
import { useOpenNotification } from './useOpenNotification';

/** The seller's notices: of the orders, and of all else. */
export function Notification() {
  const { tab, tabs, list, canMarkAll, isLoading, ...actions } = useNotifications();
  // Ids in readHere were read during this visit. A card is unread only if its item says hasRead
  // false and its id is not among them, so an item without hasRead counts as read.
  const { open, readHere } = useOpenNotification(actions.count);
  const [isAsking, setAsking] = useState(false);
  // The button's icon is an element made here, so its colour has to follow canMarkAll by hand.
  const { secondary, textInactive } = useColors();
  const markAll = () => {
    // The question closes before the request starts; its progress then shows on the button in the
    // footer.
    setAsking(false);
    actions.markAll();
  };
  // The key on the list makes React build a new one for each tab, so the scroll position of one
  // does not carry over to the other.
  return (
    <Page
      title="Notifikasi"
      borderless
      scrolls={false}
      footer={
        <ButtonMain
          inverse
          title="Tandai Sudah Dibaca"
          iconLeft={<IconRead color={canMarkAll ? secondary : textInactive} />}
          disabled={!canMarkAll}
          isLoad={isLoading}
          onPress={() => setAsking(true)}
        />
      }
    >
      <TabBar tabs={tabs} index={tab} onPress={actions.setTab} />
      <AppList
        {...list}
        key={tab}
        contentContainerStyle={EDGE_TO_EDGE}
        renderItem={({ item }) => (
          <NotificationCard
            item={item}
            isUnread={item.hasRead === false && !readHere.includes(item.id)}
            onPress={() => open(item)}
          />
        )}
        skeleton={
          <View style={SKELETON}>
            <SkeletonCard />
          </View>
        }
        empty={<EmptyList title="Data tidak ditemukan" />}
      />
      <ModalConfirmImage
        visible={isAsking}
        title="Menandai Sudah Dibaca"
        description="Apakah Anda yakin sudah membaca seluruh notifikasi Anda?"
        image={ImageNotif}
        labels={{ cancel: 'Batal', confirm: 'Ya, Sudah' }}
        onClose={() => setAsking(false)}
        onSubmit={markAll}
      />
    </Page>
  );
}

/**
 * The cards bring their own padding and dividing line, so the list adds neither gap nor edge. Both
 * constants stand outside the component and remain the same objects on each render.
 */
const EDGE_TO_EDGE = { gap: 0, padding: 0 };
/**
 * Gives the skeleton the edge that the list above does not have.
 */
const SKELETON = { margin: 16 };

type ModalConfirmImageProps = {
  visible: boolean;
  title: string;
  description: string;
  image: ImageSourcePropType;
  labels: { cancel: string; confirm: string };
  /**
   * Also runs when the sheet is closed by its own means, so it must not do anything but dismiss
   * the question.
   */
  onClose: () => void;
  /**
   * Leaves the sheet open; in this screen markAll closes it.
   */
  onSubmit: () => void;
};

/** Asks before something is done. A tap beside it is no answer. */
function ModalConfirmImage(props: ModalConfirmImageProps) {
  const { visible, title, description, image, labels, onClose, onSubmit } = props;
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      dim={0.6}
      title={title}
      onClose={onClose}
      onBackdrop={null}
      footer={
        <>
          <ButtonMain inverse title={labels.cancel} onPress={onClose} />
          <ButtonMain title={labels.confirm} onPress={onSubmit} />
        </>
      }
    >
      <Illustration source={image} width={240} height={160} />
      <Text style={styles.description}>{description}</Text>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  description: { ...text.regular16, textAlign: 'center', color: c.textPlaceholder },
}));
