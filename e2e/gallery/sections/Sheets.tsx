import { useState } from 'react';
import {
  ActionSheetHeader,
  Button,
  Layout,
  Modal,
  Select,
  Sheet,
  SheetList,
  SheetPanel,
  sharedStyles,
  Text,
  TextInput,
} from '@/components';
import type { SelectOption } from '@/core/options';

const colours = ['Red', 'Green', 'Blue'].map((label) => ({ label, value: label }));
const rows = Array.from({ length: 60 }, (_, index) => `Row ${index + 1}`);

/** The windows are siblings, as the app-wide ones are, and still have to open above one another. */
export default function Sheets() {
  const [isModalOpen, setIsModalOpen] = useState(false);
  const [sheet, setSheet] = useState<'form' | 'list'>();
  const [isPanelShown, setIsPanelShown] = useState(false);
  const [panelIndex, setPanelIndex] = useState(1);
  const [name, setName] = useState('');
  const [colour, setColour] = useState<SelectOption<string>>();
  const close = () => setSheet(undefined);
  const colourField = { options: colours, selected: colour, setSelected: setColour };

  return (
    <Layout header={{ title: 'Sheets' }} style={sharedStyles.pageContainer}>
      <Button onPress={() => setIsModalOpen(true)}>Open the modal</Button>
      <Button onPress={() => setSheet('list')}>Open the list</Button>
      <Button onPress={() => setIsPanelShown(!isPanelShown)}>Toggle the panel</Button>
      <Button onPress={() => setPanelIndex(0)}>Lower the panel</Button>

      <SheetPanel
        visible={isPanelShown}
        snapPoints={['15%', '50%']}
        index={panelIndex}
        onIndexChange={setPanelIndex}
        closeOnDrag={false}
        contentStyle={sharedStyles.padding20}
      >
        <Text>{`Panel at ${panelIndex}`}</Text>
      </SheetPanel>

      <Modal title="Page" showClose visible={isModalOpen} setIsModalVisible={setIsModalOpen}>
        <Button onPress={() => setSheet('form')}>Open the form</Button>
        <Select type="bubble" label="Shade" {...colourField} />
      </Modal>

      <Sheet
        label="Form"
        visible={sheet === 'form'}
        onClose={close}
        header={
          <ActionSheetHeader
            title="Form"
            gestureEnabled
            multiSelect
            handleClose={close}
            showDelete
            handleDelete={close}
            handleConfirm={close}
            canConfirm={!!name}
          />
        }
        contentStyle={sharedStyles.pageContainer}
      >
        <TextInput label="Name" value={name} onChangeText={setName} />
        <Select type="half" label="Colour" {...colourField} />
        <Button onPress={() => setSheet('list')}>Go on to the list</Button>
      </Sheet>

      <Sheet
        label="List"
        visible={sheet === 'list'}
        onClose={close}
        snapPoints={[50, 85]}
        header={<ActionSheetHeader title="List" gestureEnabled handleClose={close} />}
      >
        <SheetList data={rows} renderItem={({ item }) => <Text style={sharedStyles.padding20}>{item}</Text>} />
      </Sheet>
    </Layout>
  );
}
