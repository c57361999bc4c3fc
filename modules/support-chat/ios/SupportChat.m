#import "FreshchatSDK/FreshchatSDK.h"
#import <React/RCTBridgeModule.h>
#import <React/RCTUtils.h>

/// The chat's library opens it from the window's first controller, which can't present anything while it presents a
/// sheet: the sign-in, the deposit or the confirmation of a contact.
@interface SupportChat : NSObject <RCTBridgeModule>
@end

@implementation SupportChat

RCT_EXPORT_MODULE()

- (dispatch_queue_t)methodQueue
{
  return dispatch_get_main_queue();
}

RCT_EXPORT_METHOD(open:(NSString *)tag)
{
  ConversationOptions *options = [ConversationOptions new];
  [options filterByTags:@[ tag ] withTitle:@""];
  [[Freshchat sharedInstance] showConversations:RCTPresentedViewController() withOptions:options];
}

@end
