import { StyleSheet } from 'react-native';
import { useAppConfig } from '@/entities/app-config';
import { WheelModal } from '@/features/wheel-of-fortune';
import { listKeys } from '@/shared/lib/listKeys';
import { Screen, SeparatedList, SkeletonItem } from '@/shared/ui';
import { type MenuBlock, menuBlocks, type SideMenuItem } from './menuItem';
import { useMenuSettings } from './useMenuSettings';
import { BannerMenuItem } from './widgets/BannerMenuItem';
import { ChatMenuButton } from './widgets/ChatMenuButton';
import { DividerMenuItem } from './widgets/DividerMenuItem';
import { linkPress } from './widgets/linkPress';
import { MenuCollapsibleList, type MenuEntry } from './widgets/MenuCollapsibleList';
import { WheelMenuItem } from './widgets/WheelMenuItem';

/** The server's side menu. */
export function MenuScreen() {
  const { menuSettings, loading, error, refetch } = useMenuSettings();
  // A new configuration can add or remove the exchange; the menu itself changes rarely.
  const configuration = useAppConfig();
  const isKnown = menuSettings.length > 0 || (!loading && !error);
  return (
    <>
      <Screen
        load={{ data: isKnown ? menuBlocks(menuSettings) : undefined, loading, error, refetch }}
        onRefresh={configuration.refetch}
        placeholder={
          <>
            <SkeletonItem.Card height={82} />
            <SkeletonItem.Card height={240} />
          </>
        }
        contentStyle={styles.content}
        testID="menu-screen"
      >
        {(blocks) => {
          const keys = listKeys(blocks.map(({ key }) => key));
          return blocks.map((block, index) => <Block key={keys[index]} block={block} />);
        }}
      </Screen>
      <WheelModal />
    </>
  );
}

const rowOf = ({ id, name, icon, deeplink }: SideMenuItem): MenuEntry => ({
  title: name ?? '',
  iconUrl: icon,
  onPress: linkPress(deeplink),
  testID: `menu.item.${id}`,
});

function Block({ block }: { block: MenuBlock }) {
  if (block.type === 'ROWS') {
    return (
      <SeparatedList data={block.rows.map((item) => ({ ...rowOf(item), additionalInfo: item.annotation }))} />
    );
  }
  const { item } = block;
  switch (block.type) {
    case 'PAGE_TREE':
      return (
        <MenuCollapsibleList
          data={[
            { ...rowOf(item), additionalInfo: item.annotation, deeplink: item.deeplink },
            ...(item.items ?? []).map(rowOf),
          ]}
        />
      );
    case 'BANNER':
      return (
        <BannerMenuItem
          title={item.bannerTitle}
          text={item.bannerText}
          iconUrl={item.icon}
          deeplink={item.deeplink}
          startColor={item.gradientStartColor}
          endColor={item.gradientEndColor}
          textColor={item.textColor}
          titleColor={item.titleColor}
          testID={`menu.item.${item.id}`}
        />
      );
    case 'DIVIDER':
      return <DividerMenuItem text={item.name} />;
    case 'WHEEL':
      return <WheelMenuItem item={item} />;
    case 'SUPPORT':
      return <ChatMenuButton title={item.name} />;
  }
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16 },
});
