/*
 * Shows dialogs, sheets and alerts in two ways. Some are drawn directly inside a Screen with
 * nothing as their handler, so they stay in place. Those that take a visible flag are wrapped in
 * Opened, which hands a render function that flag and a close function. The component calls close
 * when it is dismissed, and some samples pass the user's choice along with it.
 */
import { View } from 'react-native';

import {
  ActionSheet,
  AwesomeAlert,
  Backdrop,
  Colors,
  Dialog,
  ImageModal,
  Intro,
  LinkButton,
  ModalContent,
  ModernModal,
  OptionModal,
  Overlay,
  PartialModal,
  Prompt,
  Sheet,
  SingleLineButton,
  TavoModalTransparent,
} from '@/components';
import { t } from '@/i18n';

import { scenes } from '../../../server/pictures';
import { nothing, Opened, photo, say, Screen, Stack, type Samples } from '../sample';

/**
 * Takes close so that its own button can end the modal around it. In the TavoModalTransparent
 * sample this button is the one thing wired to close.
 */
const Card = ({ close }: { close: () => void }) => (
  <View style={{ margin: 20, borderRadius: 14, backgroundColor: Colors.light }}>
    <Stack>
      <Intro title={t('shared.almost')} subtitle={t('shared.fill_all')} />
      <SingleLineButton title={t('shared.close')} onPress={close} />
    </Stack>
  </View>
);

/**
 * Index 0 is labelled 1, so rows(3) runs from 1 to 3. The index can serve as key because the rows
 * are never reordered.
 */
const rows = (length: number) =>
  Array.from({ length }, (_, index) => <LinkButton key={index} title={`${t('modals.titles.slot')} ${index + 1}`} />);

/**
 * Being a function, it calls say and t at each drawing instead of once at import. The first option
 * is disabled and reduced, 150 against 200 being a 25 percent cut; the second has just a name and
 * an adult price, to show a row without the optional fields.
 */
const options = () => [
  {
    name: say('Day pass', 'تذكرة يومية'),
    description: t('shared.gcc_resident'),
    price_adult: 150,
    original_price_adult: 200,
    percentage: true,
    disabled: true,
  },
  { name: say('Evening', 'تذكرة مسائية'), price_adult: 90 },
];

export const modals: Samples = {
  Backdrop: () => (
    <Screen height={120}>
      <Backdrop onPress={nothing} />
    </Screen>
  ),
  ModalContent: () => (
    <Screen>
      <ModalContent
        title={t('shared.timing')}
        buttons={[{ title: t('shared.reset'), action: nothing }]}
        close={nothing}
      >
        {rows(3)}
      </ModalContent>
    </Screen>
  ),
  // Thirty rows, against three in ModalContent, show how the sheet copes with long content.
  Sheet: () => (
    <Opened>
      {(visible, close) => (
        <Sheet visible={visible} title={t('shared.timing')} close={close}>
          {rows(30)}
        </Sheet>
      )}
    </Opened>
  ),
  ActionSheet: () => (
    <Opened>
      {(visible, close) => (
        <ActionSheet
          visible={visible}
          title={t('shared.open.title')}
          actions={[t('shared.open.browser'), t('shared.open.maps')].map((title) => ({
            title,
            // close receives the title, so Opened is told which of the two actions was taken.
            onPress: () => close(title),
          }))}
          cancelTitle={t('shared.cancel')}
          close={close}
        />
      )}
    </Opened>
  ),
  // The callback picks the name out of the chosen option and closes with it: choosing the second
  // option closes with its name, not with the whole object.
  OptionModal: () => (
    <Opened>
      {(visible, close) => (
        <OptionModal
          visible={visible}
          title={t('shared.pricing')}
          options={options()}
          hideChilds
          selectCallback={({ name }) => close(name)}
          closeCallback={close}
        />
      )}
    </Opened>
  ),
  ImageModal: () => (
    <Screen>
      <ImageModal image={scenes.map(photo)[0]} close={nothing}>
        <Intro title={t('shared.almost')} subtitle={t('shared.fill_all')} />
      </ImageModal>
    </Screen>
  ),
  PartialModal: () => (
    <Screen>
      <PartialModal title={t('modals.register_login')} color="blue" close={nothing}>
        <SingleLineButton title={t('shared.continue')} />
      </PartialModal>
    </Screen>
  ),
  // close goes both to the overlay, for requests made to the overlay itself, and to the box inside
  // it, for the box's own way out.
  Overlay: () => (
    <Opened>
      {(visible, close) => (
        <Overlay visible={visible} onRequestClose={close}>
          <PartialModal title={t('shared.almost')} close={close} />
        </Overlay>
      )}
    </Opened>
  ),
  TavoModalTransparent: () => (
    <Opened>
      {(visible, close) => (
        <TavoModalTransparent visible={visible}>
          <Card close={close} />
        </TavoModalTransparent>
      )}
    </Opened>
  ),
  // The card travels as an element in ContentModal, not as a child, and shares close with the
  // modal.
  ModernModal: () => (
    <Opened>
      {(visible, close) => <ModernModal modalVisible={visible} onClose={close} ContentModal={<Card close={close} />} />}
    </Opened>
  ),
  Dialog: () => (
    <Opened>
      {(visible, close) => (
        <Dialog visible={visible} onTouchOutside={close}>
          <Intro title={t('shared.almost')} subtitle={t('shared.fill_all')} />
        </Dialog>
      )}
    </Opened>
  ),
  // Cancelling, confirming and dismissing all end in the same close, so the alert can't be left
  // open by any of them. Its flag is called show here, not visible.
  AwesomeAlert: () => (
    <Opened>
      {(visible, close) => (
        <AwesomeAlert
          show={visible}
          title={t('alert.photos.title')}
          message={t('alert.photos.desc')}
          showCancelButton
          showConfirmButton
          onCancelPressed={close}
          onConfirmPressed={close}
          onDismiss={close}
        />
      )}
    </Opened>
  ),
  // Submitting uses close directly, so whatever Prompt hands to onSubmit becomes the argument of
  // close.
  Prompt: () => (
    <Opened>
      {(visible, close) => (
        <Prompt visible={visible} title={t('shared.enter_coupon')} onCancel={close} onSubmit={close} />
      )}
    </Opened>
  ),
};
