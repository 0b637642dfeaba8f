import { useState } from 'react';
import { Button } from '#/designKit/button/Button';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import { ListItem } from '#/designKit/listItem/ListItem';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Specimen, useSample } from '../Specimen';

function ListOf({ length }: { length: number }) {
  const sample = useSample();
  const { isVisible, show, hide } = useIsVisible();
  const [searchText, setSearchText] = useState('');
  const payees = Array.from({ length }, (_, index) => `${sample('Payee', '收款人')} ${index + 1}`);

  return (
    <>
      <Button type="secondary" label={sample(`${length} rows`, `${length} 行`)} onPress={show} />
      <ResultsListDrawer
        isVisible={isVisible}
        onDismiss={hide}
        title={sample('Payees', '收款人')}
        results={payees.filter((payee) => payee.includes(searchText))}
        keyExtractor={(payee) => payee}
        renderItem={({ item, index }) => <ListItem title={item} onPress={hide} testID={`row ${index + 1}`} />}
        searchText={searchText}
        onChangeSearchText={setSearchText}
      />
    </>
  );
}

/** The benchmark opens both. */
export function LongLists() {
  return (
    <Specimen name="ResultsListDrawer, short and long">
      <ListOf length={20} />
      <ListOf length={1000} />
    </Specimen>
  );
}
